using Client.Areas;
using Client.Entities.ActivityLauncher;
using Tech.Engine;

namespace Client.Activities.CustomAreas;

/// <summary>An activity that is played in an area of its own.</summary>
public interface ICustomAreaActivity
{
    AreaNames OriginalAreaName { get; set; }

    GeTransform? OriginalPlayerTransform { get; set; }

    AreaNames SelectedAreaName { get; }

    CustomAreaDetail SelectedAreaDetail { get; }

    /// <summary>Whether the player's avatar stands still during the activity. It may then stand outside the navmesh.</summary>
    bool PlayerStatic { get; }

    ActivityMainLoop MainLoop { get; }
}
