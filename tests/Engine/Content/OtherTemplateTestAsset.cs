using GameEngine;

namespace Tests.Content;

/// <summary>A data asset class for testing that a <see cref="TemplateTestAsset"/> cannot be loaded as a different class.</summary>
public sealed class OtherTemplateTestAsset : AuthoredAsset;
