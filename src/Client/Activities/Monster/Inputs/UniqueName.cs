using System.Collections.Generic;
using GameEngine;

namespace Client.Activities.Monster.Inputs;

/// <summary>Compares renderers by the names of their scene objects.</summary>
public sealed class UniqueName : IEqualityComparer<Renderer>
{
    public bool Equals(Renderer? x, Renderer? y) => x?.SceneObject.Name == y?.SceneObject.Name;

    public int GetHashCode(Renderer obj) => obj.SceneObject.Name.GetHashCode();
}
