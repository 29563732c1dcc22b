using System;
using System.Collections;
using GameEngine;

namespace Tech.Engine;

/// <summary>A master that can create clones of several templates. Not used at present.</summary>
/// <typeparam name="T">The enumeration of asset keys that names the templates.</typeparam>
public sealed class PhysicalMulti<T>(Scope scope) : Physical(scope) where T : struct, Enum
{
    public override object? PrefabKey => null;

    public PhysicalMulti<T> Spawn(T type)
    {
        Template = (ObjectTemplate)Scope[type]!;
        return this.Clone();
    }

    protected override IEnumerator LoadInternal()
    {
        yield return LoadGroupAsync<ObjectTemplate, T>();
    }
}
