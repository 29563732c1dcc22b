namespace GameEngine;

/// <summary>Registers the asset types that belong to no other subsystem, and applies the project file, which defines layers, tags and text colours.</summary>
internal sealed class ContentModule : FrameModule
{
    public override void Start(EngineHost host)
    {
        ContentPack.Register(
            static (path, bytes) => new TextAsset(PackPath.NameOf(path), bytes),
            static path => new TextAsset(PackPath.NameOf(path), []));
        ContentPack.Register(BundleManifest.Read, static _ => new BundleManifest([]));
        ContentPack.Register(TemplateReader.ReadTemplate, Placeholders.Template);
        ContentPack.Register(TemplateReader.ReadScene, Placeholders.Scene);
        AssetKind.Register(new AssetKind(typeof(AuthoredAsset), TemplateReader.ReadAsset, Placeholders.Asset));
        ProjectFile.Apply(ContentPack.Load<TextAsset>("project")?.Text ?? "{}");
    }
}
