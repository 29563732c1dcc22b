using System;
using Client.Areas.Triggers;
using Client.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.Areas;

public sealed partial class Bedroom
{
    /// <summary>The wardrobe of the bedroom. While it is locked, it does not move and cannot be used.</summary>
    public sealed class Wardrobe
    {
        private readonly Trigger _trigger;
        private readonly Animator _animator;
        private readonly Func<bool> _determineLockFunc;
        private readonly Action<Actor> _onInteract;
        private bool _locked;

        public Wardrobe(Scope scope, Trigger trigger, Animator animator, Func<bool> determineLockFunc, Action<Actor> onInteract)
        {
            _trigger = trigger;
            _animator = animator;
            _determineLockFunc = determineLockFunc;
            _onInteract = onInteract;
            // Otherwise the player would stay busy with the wardrobe and could not open it again.
            trigger.OnInteract += _ => trigger.EndInteraction();
            trigger.OnInteract += onInteract;
            scope.NewService().Tick += WatchForLockState;
        }

        private void WatchForLockState()
        {
            var locked = _determineLockFunc();
            if (locked == _locked)
                return;
            _locked = locked;
            _animator.Enabled = !locked;
            if (locked)
                _trigger.OnInteract -= _onInteract;
            else
                _trigger.OnInteract += _onInteract;
        }
    }
}
