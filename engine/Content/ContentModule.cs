using System;

namespace GameEngine;

/// <summary>Registers the classes of assets that belong to no other area.</summary>
internal sealed class ContentModule : FrameModule
{
    public override void Start(EngineHost host)
    {
        ContentPack.Register(static (path, bytes) => new TextAsset(PackPath.NameOf(path), bytes), static path => new TextAsset(PackPath.NameOf(path), []));
        ContentPack.Register<ObjectTemplate>(
            static (path, _) => throw new NotSupportedException($"{path} can't be read yet."),
            static path => new ObjectTemplate(new SceneObject(PackPath.NameOf(path), new Scene(path, shown: false))));
        ContentPack.Register<SceneTemplate>(
            static (path, _) => throw new NotSupportedException($"{path} can't be read yet."),
            static path => new SceneTemplate(path, static _ => { }));
    }
}
