using System.Numerics;
using GameEngine;

namespace Client.Areas.Guidance;

public sealed partial class BreadCrumbs
{
    /// <summary>One point of the trail, whether it is on screen or not.</summary>
    public sealed class Crumb
    {
        /// <summary>The pooled object that displays the crumb while it is on screen.</summary>
        public BreadCrumbPhysical? Physical { get; set; }

        public BreadCrumbPhysical.CrumbType Type { get; set; } = BreadCrumbPhysical.CrumbType.Dot;

        public Vector3 Position { get; init; }

        /// <summary>A running number that rises towards the player's end of the trail.</summary>
        public int Number { get; init; }

        /// <summary>The display scale: 1 when fully grown; a negative value delays its appearance.</summary>
        public float Size { get; set; }

        /// <summary>The change of size per second.</summary>
        public float ScaleSpeed { get; set; } = GrowSpeed;

        public string Text { get; set; } = "";

        public Color Color { get; set; }

        /// <summary>Played when the player collects the crumb.</summary>
        public AudioClip? AudioClip { get; set; }

        /// <summary>Whether the crumb is fully grown. Smaller ones are drawn too, but play no sound when they are collected.</summary>
        public bool IsVisible => Size >= 1;
    }
}
