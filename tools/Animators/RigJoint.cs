using System.Numerics;

namespace WrenfoldTools.Animators;

/// <summary>A joint of a rig in its rest pose, in which no joint is rotated.</summary>
/// <param name="Name">The short name that poses and models use.</param>
/// <param name="Path">The path of the joint's scene object below the model's root.</param>
/// <param name="Parent">The index of the parent joint, or -1.</param>
/// <param name="Rest">The joint's position relative to the model's root, in metres.</param>
public sealed record RigJoint(string Name, string Path, int Parent, Vector3 Rest);
