using System;
using GameEngine;
using Tech.Engine;

namespace Client.TeacherPlatform.Sections.Common;

/// <summary>Stands for the panel of a section, which belongs to the scene and outlives it.</summary>
public sealed class SectionPhysical<T>(SceneObject sceneObject, Scope scope) : Physical(sceneObject, scope, preserveSceneObject: true)
{
    public T Layout { get; } = (T)Activator.CreateInstance(typeof(T), sceneObject)!;

    public override object? PrefabKey => null;
}
