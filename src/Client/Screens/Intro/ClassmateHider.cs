using System.Collections.Generic;
using Client.Areas;
using Client.Physicals;
using Tech.Flow;

namespace Client.Screens.Intro;

/// <summary>Hides the classmates until it is deleted. They would walk past the animals that greet the child in the intro.</summary>
/// <remarks>Only their renderers are disabled. Deactivating the classmates would reset their animators and end their current action.</remarks>
public sealed class ClassmateHider : Service
{
    private readonly HiddenObstacles _obstacles = new();
    private readonly List<StudentBot> _classmates;

    /// <param name="area">The area whose classmates are hidden.</param>
    public ClassmateHider(Area area)
    {
        _classmates = area.StudentManager.AllStudents;
        Deleted += _ => _obstacles.Show();
    }

    protected override void Step()
    {
        // Repeated in every frame, because a classmate may be given a toy during the flight.
        foreach (var classmate in _classmates)
        {
            if (classmate.IsActive)
                _obstacles.Hide(classmate);
        }
    }
}
