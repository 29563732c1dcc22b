using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Activities2D;

/// <summary>Tells the 2D physical under the pointer when it is pressed, released or hovered over.</summary>
public static class InputController2D
{
    /// <summary>The distance of a 2D scene's camera from its pieces.</summary>
    private const float CameraDistance = 10;

    /// <summary>Whether the pointer is on a control, or outside the activity's part of the window.</summary>
    public static bool PointerIsElsewhere =>
        (!VelmontInput.IsSimulated && UiDispatcher.Current?.IsPointerOver() == true)
        || !GameCanvas.CanvasCamera.PixelArea.Contains(VelmontInput.mousePosition);

    /// <summary>The point of the scene under the pointer.</summary>
    /// <param name="camera">The camera of the scene; null stands for the main camera.</param>
    public static Vector2 PointerInScene(Camera? camera = null) =>
        (camera ?? Camera.Main!).ScreenToWorld(new Vector3(VelmontInput.mousePosition, CameraDistance)).AsVector2();

    /// <summary>Finds the front-most collider of the 2D games under the pointer.</summary>
    public static PointerHit2D GetRaycastHit(Camera? camera = null)
    {
        var point = PointerInScene(camera);
        return new PointerHit2D(point, Physics2D.FrontAt(point, 1 << Physical2D.InteractLayer));
    }

    public static Collider2D? GetRayCastHitCollider(Camera? camera = null) => GetRaycastHit(camera).Collider;

    public static void HandleMouseInput(Camera? camera = null)
    {
        if (GetRayCastHitCollider(camera)?.Get<PhysicalCollisionListener2D>() is not { } listener)
            return;
        var isPressed = VelmontInput.GetMouseButtonDown(0);
        var isReleased = VelmontInput.GetMouseButtonUp(0);
        if (!isPressed && !isReleased)
        {
            listener.OnMouseHover();
            return;
        }

        // A tap on a button or popup that lies over the game must not reach the game.
        if (PointerIsElsewhere)
            return;
        if (isPressed)
            listener.OnClickDown();
        else
            listener.OnClickUp();
    }
}
