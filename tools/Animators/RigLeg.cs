namespace WrenfoldTools.Animators;

/// <summary>The indices of the joints of a leg, which bends so that its foot stays on the ground.</summary>
/// <param name="Hip">The joint at which the leg begins.</param>
/// <param name="Knee">The joint at which it bends.</param>
/// <param name="Foot">The joint at which it ends.</param>
/// <param name="Body">The topmost joint of the rig, relative to which the foot is placed.</param>
public sealed record RigLeg(int Hip, int Knee, int Foot, int Body);
