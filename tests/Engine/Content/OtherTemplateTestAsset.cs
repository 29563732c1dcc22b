using GameEngine;

namespace Tests.Content;

/// <summary>A data asset of another class, as which a <see cref="TemplateTestAsset"/> cannot be loaded.</summary>
public sealed class OtherTemplateTestAsset : AuthoredAsset;
