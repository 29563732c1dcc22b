/*
 * Builds a tree of scene objects from a rig and moves the object of each joint to the joint's rest
 * position.
 */
using GameEngine;
using WrenfoldTools.Animators;

namespace Tests.Animators;

/// <summary>Creates the scene objects of a rig's joints.</summary>
internal static class RigObjects
{
    /// <summary>Creates a figure in the rest pose.</summary>
    public static SceneObject Create(Rig rig)
    {
        var figure = new SceneObject(rig.Name);
        foreach (var joint in rig.Joints)
            AddJoint(figure, joint.Path).Position = joint.Rest;
        return figure;
    }

    /// <summary>
    /// Walks down the path and creates only the objects that are missing, so joints with a common
    /// parent share it: after "A/B", the path "A/C" adds just C.
    /// </summary>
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
