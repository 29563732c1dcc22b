namespace Client.Activities.Drawing;

/// <summary>The settings of the art class. There are none: each class holds its own timings as constants.</summary>
public sealed class DrawingActivitySettings;
