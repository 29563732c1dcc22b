using System.Collections.Generic;
using System.Numerics;
using Client.Areas;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.Intro;

/// <summary>Hides the classmates that the intro's camera would fly through, until it is deleted.</summary>
/// <remarks>They are not drawn, but stay active: deactivating them would reset their animators and end what they are doing.</remarks>
public sealed class ClearView : Service
{
    private readonly HashSet<StudentBot> _hidden = [];
    private readonly List<Component> _switchedOff = [];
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
            if (classmate.IsActive && Vector3.Distance(_camera.Position, classmate.Position) <= _depth && _hidden.Add(classmate))
                Hide(classmate);
        }
    }

    private void Hide(StudentBot classmate)
    {
        foreach (var renderer in classmate.SceneObject.GetBelow<Renderer>(inactiveToo: true))
            SwitchOff(renderer);
        foreach (var name in classmate.SceneObject.GetBelow<WorldText>(inactiveToo: true))
            SwitchOff(name);
    }

    private void SwitchOff(Component drawn)
    {
        if (!drawn.Enabled)
            return;
        drawn.Enabled = false;
        _switchedOff.Add(drawn);
    }

    private void ShowAgain()
    {
        foreach (var drawn in _switchedOff)
        {
            if (drawn.Exists())
                drawn.Enabled = true;
        }
    }
}
