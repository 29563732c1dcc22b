using System;
using GameEngine;
using Tech.Engine;

namespace Client.TeacherPlatform.Sections.Common;

/// <summary>Controls the panel of a section. The panel belongs to the scene and outlives this physical.</summary>
public sealed class SectionPhysical<T>(SceneObject sceneObject, Scope scope) : Physical(sceneObject, scope, preserveSceneObject: true)
{
    public T Layout { get; } = (T)Activator.CreateInstance(typeof(T), sceneObject)!;

    public override object? PrefabKey => null;
}
