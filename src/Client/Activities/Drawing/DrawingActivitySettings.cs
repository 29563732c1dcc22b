namespace Client.Activities.Drawing;

/// <summary>An empty place for settings of the art class, whose tuning values are constants of the types that use them. Not used at present.</summary>
public sealed class DrawingActivitySettings;
