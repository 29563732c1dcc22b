using GameEngine;
using Tech.Flow;

namespace Tech.Engine;

/// <summary>Forwards a 2D collider's pointer events and contacts to its physical.</summary>
/// <remarks>Pointer events come from the code that raycasts under the pointer, once per frame.</remarks>
public sealed class PhysicalCollisionListener2D : ScriptComponent, IContacts<Collider2D>
{
    /// <summary>The time without a hover report after which the pointer has left. The exit is then reported again after each further period.</summary>
    private const int HoverMs = 50;

    private Physical2D _physical = null!;
    private Collider2D _collider = null!;
    private Timer? _hoverTimer;
    private long _lastHoverFrame;
    private bool _mouseEntered;
    private Service? _mouseDownService;

    public void Initialize(Physical2D physical, Collider2D collider)
    {
        _physical = physical;
        _collider = collider;
        _hoverTimer = physical.NewTimer(int.MaxValue, ongoing: true, "Hover Timer");
        _hoverTimer.Elapsed += ExitUnlessHovered;
    }

    public void OnClickDown()
    {
        if (Transient.IsNullOrDeleted(_mouseDownService))
            WaitForRelease();
        _physical.OnMouseDown();
    }

    public void OnClickUp() => _physical.OnMouseUp();

    public void OnMouseHover()
    {
        _hoverTimer!.ResetDuration(HoverMs);
        _lastHoverFrame = Clock.FrameNumber;
        if (_mouseEntered)
            return;
        _mouseEntered = true;
        _physical.OnMouseEnter();
    }

    public void OnMouseExit()
    {
        _mouseEntered = false;
        _physical.OnMouseExit();
    }

    public void TriggerEntered(Collider2D other) => _physical.OnTriggerEnter2D(Scope.GetPhysical(other));

    public void TriggerStays(Collider2D other) => _physical.OnTriggerStay2D(Scope.GetPhysical(other));

    public void TriggerLeft(Collider2D other) => _physical.OnTriggerExit2D(Scope.GetPhysical(other));

    public void CollisionEntered(Contact<Collider2D> collision) =>
        _physical.OnCollisionEnter2D(Scope.GetPhysical(collision.Other), collision, _collider);

    protected override void Removed() => _hoverTimer?.Delete();

    // A single slow frame can outlast the hover time.
    private void ExitUnlessHovered()
    {
        if (Clock.FrameNumber > _lastHoverFrame + 1)
            OnMouseExit();
    }

    private void WaitForRelease()
    {
        var service = _physical.NewService();
        _mouseDownService = service;
        service.Tick += () =>
        {
            if (VelmontInput.GetMouseButtonUp(0))
                service.Delete();
        };
        service.Deleted += _ =>
        {
            _mouseDownService = null;
            _physical.OnMouseUpIgnoringRaycast();
        };
    }
}
