using System;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Activities2D;

/// <summary>Drags 2D physicals with the pointer.</summary>
public static class SpriteDrag
{
    /// <summary>Drags until the pointer is let go, the window loses the focus or the physical ends.</summary>
    public static Transient AttachToMouse(Physical2D physical, Action onReleased, Camera? camera = null)
    {
        var drag = physical.NewService();
        AttachToMouse(physical, drag, camera);
        drag.Deleted += _ => onReleased();

        // Checks the button's state instead of waiting for its release, which can go unnoticed after a quick tap, a pause or a loss of focus.
        drag.Tick += () =>
        {
            if (!VelmontInput.GetMouseButton(0))
                drag.Delete();
        };
        return drag;
    }

    /// <summary>Drags for as long as <paramref name="dragTransient"/> lives. Losing the window's focus ends it.</summary>
    public static void AttachToMouse(Physical2D physical, Transient dragTransient, Camera? camera = null)
    {
        if (dragTransient.IsDeleted)
            return;
        var grip = new Vector2(physical.Position.X, physical.Position.Y) - InputController2D.PointerInScene(camera);
        dragTransient.NewService().Tick += () =>
        {
            if (dragTransient.IsDeleted)
                return;
            if (Application.HasFocus)
                physical.SetPosition(grip + InputController2D.PointerInScene(camera));
            else
                dragTransient.Delete();
        };
    }
}
