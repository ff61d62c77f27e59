package com.brimora.installer;

import androidx.core.content.FileProvider;

/** A class of its own: the merged manifest may name each provider class only once. */
public class UpdateFileProvider extends FileProvider {}
