using System.Numerics;

namespace WrenfoldTools.Animators;

/// <summary>A joint of a figure at rest, where all joints are turned like the figure itself.</summary>
/// <param name="Name">The short name by which poses and models know it.</param>
/// <param name="Path">The scene object below the model's root.</param>
/// <param name="Parent">The number of the joint above it in the tree, or -1.</param>
/// <param name="Rest">Where it is in the rest pose, in metres from the model's root.</param>
public sealed record RigJoint(string Name, string Path, int Parent, Vector3 Rest);
