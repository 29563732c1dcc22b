using Client.Areas;
using Client.Entities.ActivityLauncher;
using Tech.Engine;

namespace Client.Activities.CustomAreas;

/// <summary>Where an activity takes the child, and from where.</summary>
public interface ICustomAreaActivity
{
    AreaNames OriginalAreaName { get; set; }

    GeTransform? OriginalPlayerTransform { get; set; }

    AreaNames SelectedAreaName { get; }

    CustomAreaDetail SelectedAreaDetail { get; }

    /// <summary>Whether the child stands still there, perhaps off the walkable ground.</summary>
    bool PlayerStatic { get; }

    ActivityMainLoop MainLoop { get; }
}
