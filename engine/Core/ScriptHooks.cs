using System;
using System.Collections.Concurrent;
using System.Reflection;

namespace GameEngine;

/// <summary>Tells which frame, camera, pointer and application events a <see cref="ScriptComponent"/> class handles, so that it receives only those.</summary>
internal sealed class ScriptHooks
{
    private static readonly ConcurrentDictionary<Type, ScriptHooks> Known = new();

    private ScriptHooks(Type type)
    {
        EachFrame = Overrides(type, "EachFrame");
        EachFrameLate = Overrides(type, "EachFrameLate");
        EachPhysicsStep = Overrides(type, "EachPhysicsStep");
        PaintGui = Overrides(type, "PaintGui");
        CameraDone = Overrides(type, "CameraDone");
        FilterPicture = Overrides(type, "FilterPicture");
        Application = Overrides(type, "AppPaused")
            || Overrides(type, "AppFocused")
            || Overrides(type, "AppQuitting");
        ColliderPointer = type.IsAssignableTo(typeof(IColliderPointer));
    }

    public bool EachFrame { get; }

    public bool EachFrameLate { get; }

    public bool EachPhysicsStep { get; }

    public bool PaintGui { get; }

    public bool CameraDone { get; }

    public bool FilterPicture { get; }

    /// <summary>Whether the class overrides a pause, focus or quit hook.</summary>
    public bool Application { get; }

    /// <summary>Whether the class handles pointer events on its object's collider.</summary>
    public bool ColliderPointer { get; }

    public static ScriptHooks Of(Type type) => Known.GetOrAdd(type, static key => new ScriptHooks(key));

    /// <summary>Whether <paramref name="type"/> overrides one of the hooks of <see cref="ScriptComponent"/>.</summary>
    private static bool Overrides(Type type, string hook)
    {
        const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        for (var level = type; level != null && level != typeof(ScriptComponent); level = level.BaseType)
        {
            foreach (var method in level.GetMember(hook, MemberTypes.Method, Any | BindingFlags.DeclaredOnly))
            {
                if (((MethodInfo)method).GetBaseDefinition().DeclaringType == typeof(ScriptComponent))
                    return true;
            }
        }

        return false;
    }
}
