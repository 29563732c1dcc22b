using System.Collections.Generic;
using System.Numerics;
using Client.Areas;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.Intro;

/// <summary>Hides the classmates that the intro's camera would fly through, until it is deleted.</summary>
/// <remarks>Only their renderers are disabled. Deactivating the classmates would reset their animators and end their current action.</remarks>
public sealed class ClassmateHider : Service
{
    private readonly HashSet<StudentBot> _hidden = [];
    private readonly List<Component> _disabledComponents = [];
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
        Deleted += _ => ShowClassmates();
    }

    protected override void Step()
    {
        foreach (var classmate in _classmates)
        {
            var isInTheWay = classmate.IsActive && Vector3.Distance(_camera.Position, classmate.Position) <= _distance;
            if (isInTheWay && _hidden.Add(classmate))
                Hide(classmate);
        }
    }

    private void Hide(StudentBot classmate)
    {
        foreach (var renderer in classmate.SceneObject.GetBelow<Renderer>(inactiveToo: true))
            Disable(renderer);
        foreach (var nameText in classmate.SceneObject.GetBelow<WorldText>(inactiveToo: true))
            Disable(nameText);
    }

    private void Disable(Component component)
    {
        if (!component.Enabled)
            return;
        component.Enabled = false;
        _disabledComponents.Add(component);
    }

    private void ShowClassmates()
    {
        foreach (var component in _disabledComponents)
        {
            if (component.Exists())
                component.Enabled = true;
        }
    }
}
