namespace Client.Activities.Activities2D;

/// <summary>A step of a flat activity.</summary>
public class ActivityBeat2D : ActivityBeat;
