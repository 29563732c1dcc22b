using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Scales its child sprites to fit into its rectangle, preserving their aspect ratios.</summary>
public sealed class FitSprite : UiPart
{
    internal override void OnActivated()
    {
        base.OnActivated();
        InterfaceModule.Current.SpriteFitters.Add(this);
    }

    internal override void OnDeactivated()
    {
        base.OnDeactivated();
        InterfaceModule.Current.SpriteFitters.Remove(this);
    }

    /// <summary>Updates the scales. It runs after layout in every frame, because sprites may be loaded at any time.</summary>
    internal void Fit()
    {
        var available = UiRect.Size;
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            var child = Transform.Child(i);
            if (child.SceneObject.Get<SpriteRenderer>()?.Sprite is not { } sprite || !(sprite.Size.X > 0 && sprite.Size.Y > 0))
                continue;
            var scale = MathF.Min(available.X / sprite.Size.X, available.Y / sprite.Size.Y);
            child.LocalScale = new Vector3(scale, scale, 1);
        }
    }
}
