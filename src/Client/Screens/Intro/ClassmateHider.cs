using System.Collections.Generic;
using System.Numerics;
using Client.Areas;
using Client.Physicals;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.Intro;

/// <summary>Hides the classmates that the intro's camera would fly through, until it is deleted.</summary>
/// <remarks>Only their renderers are disabled. Deactivating the classmates would reset their animators and end their current action.</remarks>
public sealed class ClassmateHider : Service
{
    private readonly HashSet<StudentBot> _hidden = [];
    private readonly HiddenObstacles _obstacles = new();
    private readonly List<StudentBot> _classmates;
    private readonly Physical _camera;
    private readonly float _distance;

    /// <param name="area">The area whose classmates are hidden.</param>
    /// <param name="camera">The camera. The hider is deleted together with it.</param>
    /// <param name="distance">The distance from the camera within which classmates are hidden, in metres.</param>
    public ClassmateHider(Area area, Physical camera, float distance)
    {
        _classmates = area.StudentManager.AllStudents;
        _camera = camera;
        _distance = distance;
        DependsOn(camera);
        Deleted += _ => _obstacles.Show();
    }

    protected override void Step()
    {
        foreach (var classmate in _classmates)
        {
            var isInTheWay = classmate.IsActive && Vector3.Distance(_camera.Position, classmate.Position) <= _distance;
            if (isInTheWay && _hidden.Add(classmate))
                _obstacles.Hide(classmate);
        }
    }
}
