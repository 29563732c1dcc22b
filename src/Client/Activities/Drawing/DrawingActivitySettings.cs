namespace Client.Activities.Drawing;

/// <summary>The settings of the art class, of which there are none: each class holds its own tuning values as constants.</summary>
public sealed class DrawingActivitySettings;
