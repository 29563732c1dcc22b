using System;

namespace GameEngine;

/// <summary>Copies scene objects with all below them, as templates and clones need it.</summary>
internal static class ObjectCopier
{
    public static SceneObject Copy(SceneObject original) =>
        throw new NotSupportedException($"{original} can't be copied yet.");
}
