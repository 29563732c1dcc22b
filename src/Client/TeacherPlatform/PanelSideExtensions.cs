namespace Client.TeacherPlatform;

/// <summary>Tells in which direction a panel moves. Not used at present.</summary>
public static class PanelSideExtensions
{
    public static bool IsHorizontal(this PanelSide side) => side is PanelSide.Right or PanelSide.Left;

    public static bool IsVertical(this PanelSide side) => side is PanelSide.Top or PanelSide.Bottom;
}
