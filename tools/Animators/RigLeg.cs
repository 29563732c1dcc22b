namespace WrenfoldTools.Animators;

/// <summary>Two bones that reach for a footprint. All are numbers of joints.</summary>
/// <param name="Hip">Where the leg begins.</param>
/// <param name="Knee">Where it bends.</param>
/// <param name="Foot">Where it ends.</param>
/// <param name="Body">The topmost joint, with which the footprint moves.</param>
public sealed record RigLeg(int Hip, int Knee, int Foot, int Body);
