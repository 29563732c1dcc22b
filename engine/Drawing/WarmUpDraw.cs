namespace GameEngine;

/// <summary>One combination of shader, texture and render state that <see cref="ShaderWarmUp"/> draws ahead of its first use.</summary>
/// <param name="Shader">The key of the shader.</param>
/// <param name="Texture">A texture with the same settings as the real ones; null for none.</param>
/// <param name="Traits">The rest of the state.</param>
internal readonly record struct WarmUpDraw(string Shader, Texture? Texture, WarmUpTraits Traits = WarmUpTraits.None);
