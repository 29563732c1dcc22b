using GameEngine;

namespace WrenfoldTools.Animators;

/// <summary>Creates the scene objects of a rig's joints.</summary>
public static class RigObjects
{
    /// <summary>Adds the joints to a figure in the rest pose, and returns them in the rig's order.</summary>
    public static Transform[] AddTo(SceneObject figure, Rig rig)
    {
        var joints = new Transform[rig.Joints.Count];
        for (var i = 0; i < joints.Length; i++)
        {
            joints[i] = AddJoint(figure, rig.Joints[i].Path);
            joints[i].LocalPosition = rig.RestBelowParent(i);
        }

        return joints;
    }

    private static Transform AddJoint(SceneObject parent, string path)
    {
        foreach (var name in path.Split('/'))
        {
            if (parent.Find(name) is not { } child)
            {
                child = new SceneObject(name);
                child.Transform.SetParent(parent.Transform, keepWorld: false);
            }

            parent = child;
        }

        return parent.Transform;
    }
}
