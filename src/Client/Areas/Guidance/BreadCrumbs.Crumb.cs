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

        /// <summary>The height above <see cref="Position"/> at which the crumb is displayed, in metres, because higher ground begins beside it.</summary>
        public float Lift { get; init; }

        /// <summary>The extra height of a letter or picture that a fence or bench would hide, in metres. It grows gradually.</summary>
        public float ReadingLift { get; set; }

        /// <summary>The height up to which <see cref="ReadingLift"/> grows.</summary>
        public float ReadableLift { get; set; }

        /// <summary>A running number that rises towards the player's end of the trail.</summary>
        public int Number { get; init; }

        /// <summary>The display scale: 1 when fully grown; a negative value delays its appearance.</summary>
        public float Size { get; set; }

        /// <summary>The place of the camera when <see cref="ReadableLift"/> was last checked.</summary>
        public Vector3 CheckedFrom { get; set; }

        /// <summary>The time from which on <see cref="ReadableLift"/> may be checked again.</summary>
        public double NextReadingCheck { get; set; }

        /// <summary>Whether the crumb is not displayed because it would overlap another or lie among students.</summary>
        public bool IsLeftOut { get; set; }

        /// <summary>The change of size per second.</summary>
        public float ScaleSpeed { get; set; } = GrowSpeed;

        public string Text { get; set; } = "";

        public Color Color { get; set; }

        /// <summary>Played when the player collects the crumb.</summary>
        public AudioClip? AudioClip { get; set; }

        /// <summary>Whether the crumb is fully grown. Smaller ones are drawn too, but play no sound when they are collected.</summary>
        public bool IsVisible => Size >= 1;

        /// <summary>Takes over the letter or picture of another crumb, with its sound.</summary>
        public void ShowSameAs(Crumb other)
        {
            Type = other.Type;
            Text = other.Text;
            Color = other.Color;
            AudioClip = other.AudioClip;
        }
    }
}
