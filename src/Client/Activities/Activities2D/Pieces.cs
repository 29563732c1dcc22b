using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Learning;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;

namespace Client.Activities.Activities2D;

/// <summary>Helpers of the 2D games for their pieces, such as cards and letters.</summary>
public static class Pieces
{
    private const float GlideSeconds = 0.22f;

    /// <summary>Shows a picture, scaled so that its longer side has the given length.</summary>
    public static void ShowFitted(this SpriteRenderer renderer, Sprite? picture, float side)
    {
        renderer.Sprite = picture;
        if (picture != null)
            renderer.Transform.LocalScale = new Vector3(side / MathF.Max(picture.Size.X, picture.Size.Y));
    }

    public static Sprite? Picture(this WordAssets word) => word.Texture?.CreateSprite();

    /// <summary>Plays a clip, if there is one.</summary>
    /// <returns>A transient that ends with the clip.</returns>
    public static Transient Say(this Scope scope, AudioClip? clip) =>
        clip == null ? Transient.DeletedTransient() : FMODEvent.PlayOneShotWithAudioClip(scope, clip);

    /// <summary>Plays the clip of a piece, unless it is still playing.</summary>
    /// <param name="speech">The last clip of a piece; null before the first one.</param>
    public static void SayIfSilent(this Scope scope, AudioClip? clip, ref Transient? speech)
    {
        if (speech is not { IsDeleted: false })
            speech = scope.Say(clip);
    }

    /// <summary>Spawns an effect in a 2D scene, where it would otherwise be drawn behind the pieces or not at all.</summary>
    public static void SpawnEffect(this Scope scope, object key, Vector3 place, int sortingOrder)
    {
        var effect = Effect.Spawn(scope, key, place, deleteWhenFinished: true);
        Physical2D.ChangeAllLayersTo(effect.SceneObject, Physical2D.InteractLayer);
        effect.SetSortingOrder(sortingOrder);
    }

    public static Transient GlideTo(this Physical piece, Vector3 place) =>
        Glidex.MoveTo(piece.SceneObject, place, GlideSeconds, Glidex.EaseType.easeOutCubic);

    /// <summary>Lets the pointer drag a piece until it is released.</summary>
    /// <param name="dropped">Called at the release. A mere tap counts as a drop too.</param>
    public static Transient Carry(this Physical2D piece, Action dropped)
    {
        Glidex.Stop(piece.SceneObject);
        Flourish.Bounce(piece.SceneObject);
        return SpriteDrag.AttachToMouse(piece, () =>
        {
            if (!piece.IsDeleted)
                dropped();
        });
    }

    /// <summary>The first of the candidates whose centre lies within half the piece's width of the piece's centre, or null.</summary>
    public static T? PlaceUnder<T>(this Physical piece, IEnumerable<T> candidates) where T : Physical
    {
        var reach = piece.SceneObject.Get<UiRect>()!.Size.X / 2;
        return candidates.FirstOrDefault(place => Vector2.Distance(piece.Position.AsVector2(), place.Position.AsVector2()) <= reach);
    }

    /// <summary>Updates the positions in a layout group at once.</summary>
    public static void Arrange(this SceneObject group) => UiLayout.RebuildNow(group.Get<UiRect>()!);
}
