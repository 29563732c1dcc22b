using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;

namespace Client.Activities.Activities2D;

/// <summary>What all flat games do with their pieces.</summary>
public static class Pieces
{
    private const float GlideTime = 0.22f;

    /// <summary>Another piece like a loaded master.</summary>
    public static T Copy<T>(this T master) where T : Physical => (T)master.CloneInstantiate();

    /// <summary>Shows a picture so that its longer side has a length.</summary>
    public static void ShowFitted(this SpriteRenderer renderer, Sprite? picture, float side)
    {
        renderer.Sprite = picture;
        if (picture != null)
            renderer.Transform.LocalScale = new Vector3(side / MathF.Max(picture.Size.X, picture.Size.Y));
    }

    public static Sprite? Picture(this WordAssets word) => word.Texture?.CreateSprite();

    /// <summary>Plays a clip, if there is one.</summary>
    /// <returns>What ends with it.</returns>
    public static Transient Say(this Scope scope, AudioClip? clip) =>
        clip == null ? Transient.DeletedTransient() : FMODEvent.PlayOneShotWithAudioClip(scope, clip);

    public static Transient GlideTo(this Physical piece, Vector3 place) =>
        Glidex.MoveTo(piece.SceneObject, place, GlideTime, Glidex.EaseType.easeOutCubic);

    /// <summary>Lets the pointer carry a piece. A piece that is only tapped is not dropped: it goes back to where it belongs.</summary>
    public static Transient Carry(this Physical2D piece, Vector3 home, Action dropped)
    {
        Glidex.Stop(piece.SceneObject);
        Flourish.Bounce(piece.SceneObject);
        var taken = VelmontInput.mousePosition;
        return SpriteDrag.AttachToMouse(piece, () =>
        {
            if (piece.IsDeleted)
                return;
            if (Vector2.Distance(taken, VelmontInput.mousePosition) < GameCanvas.ScreenHeight / 40)
                piece.GlideTo(home);
            else
                dropped();
        });
    }

    /// <summary>Of the places that a piece lies on, the nearest; null if it lies on none.</summary>
    /// <remarks>The rectangle of a place counts, and half the width of the piece around its middle.</remarks>
    public static T? PlaceUnder<T>(this Physical piece, IEnumerable<T> places) where T : Physical
    {
        var reach = piece.SceneObject.Get<UiRect>()!.Size.X / 2;
        float Distance(T place) => Vector2.Distance(piece.Position.AsVector2(), place.Position.AsVector2());
        bool Holds(T place) => place.SceneObject.Get<UiRect>()!.Rect.Contains(place.Transform.PointToLocal(piece.Position).AsVector2());
        return places.Where(place => Distance(place) <= reach || Holds(place)).MinBy(Distance);
    }

    /// <summary>Lets a layout group give its children their places now.</summary>
    public static void Arrange(this SceneObject group) => UiLayout.RebuildNow(group.Get<UiRect>()!);
}
