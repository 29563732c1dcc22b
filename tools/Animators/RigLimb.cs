using System.Numerics;

namespace WrenfoldTools.Animators;

/// <summary>Two bones that reach for a point: a leg for its footprint, an arm for whatever the hand does.</summary>
/// <param name="Root">The number of the shoulder or hip.</param>
/// <param name="Middle">The elbow or knee.</param>
/// <param name="End">The hand or foot.</param>
/// <param name="Frame">The joint with which the point moves: the whole body for feet, the shoulders for hands.</param>
/// <param name="Bend">Where an elbow points; zero: a knee, which points where the toes do.</param>
public sealed record RigLimb(int Root, int Middle, int End, int Frame, Vector3 Bend)
{
    public bool IsArm => Bend != Vector3.Zero;
}
