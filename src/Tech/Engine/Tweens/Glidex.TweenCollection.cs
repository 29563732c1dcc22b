/*
 * Holds one object's tweens and steps them, newest first, in each pass of UpdateAll, until the
 * object no longer exists.
 */
using System.Collections.Generic;
using GameEngine;

public sealed partial class Glidex
{
    /// <summary>The tweens of one scene object, oldest first.</summary>
    public sealed class TweenCollection(SceneObject sceneObject)
    {
        public SceneObject SceneObject { get; } = sceneObject;

        public List<Glidex> Tweens { get; } = [];

        internal void Step(bool fixedUpdate)
        {
            if (!SceneObject.Exists())
            {
                // Queued because Dispose removes the tween from this list, which must not change
                // during ForEach.
                Tweens.ForEach(ToEnd.Enqueue);
                RemoveCollection(this);
                return;
            }

            for (var i = Tweens.Count - 1; i >= 0; i--)
            {
                if (i < Tweens.Count)
                    Tweens[i].Step(fixedUpdate);
            }
        }
    }
}
