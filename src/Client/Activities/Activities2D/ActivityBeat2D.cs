namespace Client.Activities.Activities2D;

/// <summary>A beat of a 2D activity. Not used at present.</summary>
public class ActivityBeat2D : ActivityBeat;
