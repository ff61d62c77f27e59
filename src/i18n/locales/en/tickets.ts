export const tickets = {
  attachedFile: 'attached file',
  details: 'Details',
  createdAt: 'Created at',
  modifiedAt: 'Modified at',
  onlyFollowingFileFormatsAreSupported:
    'Only the following file formats are supported: pdf, png, jpeg, docx, txt, xlsx',
  tickets: 'Tickets',
  ticketDetails: 'Ticket details',
  writeHere: 'Write Here...',
  addTicket: {
    addNewTicket: 'Add new ticket',
    comment: 'Comment',
    createTicket: 'Create ticket',
    enterYourQuestion: 'Enter your question',
    enterTitle: 'Enter the title',
    title: 'Title',
  },
  pickers: {
    file: 'File',
    photo: 'Photo',
    camera: 'Camera',
  },
  close: {
    areYouSureYouWantToClose: 'Are you sure you want to close the ticket?',
    close: 'Close',
    closeTicket: 'Close ticket',
    didWeSolve: 'Did we solve your problem?',
  },
  reopen: {
    title: 'Reopen Ticket',
    description: 'Still have questions?',
  },
  emptyTickets: {
    addNewTicket: 'Add New Ticket',
    noData: ' No data',
    textWhyYouCanCreateTicket: 'Text why you can create a ticket',
    youHaveNoTicketsYet: 'You have no tickets yet',
  },
  ticketStatus: {
    closed: 'Closed',
    open: 'Open',
    pending: '• Pending',
  },
  ticketTypeFilter: {
    all: 'All',
    closed: 'Closed',
    open: 'Open',
  },
} as const;
