using System.Collections.Generic;
using System.Numerics;
using Client.Areas;
using Client.Physicals;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.Intro;

/// <summary>Hides the classmates that the intro's camera would fly through, until it is deleted.</summary>
public sealed class ClearView : Service
{
    private readonly List<StudentBot> _hidden = [];
    private readonly List<StudentBot> _classmates;
    private readonly Physical _camera;
    private readonly float _depth;

    /// <param name="area">Whose classmates.</param>
    /// <param name="camera">With whose end this ends at the latest.</param>
    /// <param name="depth">How far from the camera nobody may stand, in metres.</param>
    public ClearView(Area area, Physical camera, float depth)
    {
        _classmates = area.StudentManager.AllStudents;
        _camera = camera;
        _depth = depth;
        DependsOn(camera);
        Deleted += _ => ShowAgain();
    }

    protected override void Step()
    {
        foreach (var classmate in _classmates)
        {
            if (!classmate.IsActive || Vector3.Distance(_camera.Position, classmate.Position) > _depth)
                continue;
            classmate.SetActive(false);
            _hidden.Add(classmate);
        }
    }

    private void ShowAgain()
    {
        foreach (var classmate in _hidden)
        {
            if (!classmate.IsDeleted)
                classmate.SetActive(true);
        }
    }
}
