namespace Client.TeacherPlatform;

/// <summary>The edge of the screen from which a sliding panel enters.</summary>
public enum PanelSide
{
    Unassigned = 0,
    Right = 1,
    Left = 2,
    Top = 3,
    Bottom = 4,
}
