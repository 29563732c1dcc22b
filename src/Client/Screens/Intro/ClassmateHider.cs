using System.Collections.Generic;
using Client.Areas;
using Client.Physicals;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.Intro;

/// <summary>Hides the classmates until it is deleted. They would walk past the animals that greet the child in the intro.</summary>
/// <remarks>Only their renderers are disabled. Deactivating the classmates would reset their animators and end their current action.</remarks>
public sealed class ClassmateHider : Service
{
    private readonly HashSet<StudentBot> _hidden = [];
    private readonly HiddenObstacles _obstacles = new();
    private readonly List<StudentBot> _classmates;

    /// <param name="area">The area whose classmates are hidden.</param>
    /// <param name="camera">The camera. The hider is deleted together with it.</param>
    public ClassmateHider(Area area, Physical camera)
    {
        _classmates = area.StudentManager.AllStudents;
        DependsOn(camera);
        Deleted += _ => _obstacles.Show();
    }

    protected override void Step()
    {
        foreach (var classmate in _classmates)
        {
            if (classmate.IsActive && _hidden.Add(classmate))
                _obstacles.Hide(classmate);
        }
    }
}
