namespace GameEngine;

/// <summary>A combination of shader, texture and render state that <see cref="Gpu.WarmUp"/> draws before its first use.</summary>
/// <param name="Shader">The key of the shader.</param>
/// <param name="Texture">A texture with the same settings as those that are used later, or null.</param>
/// <param name="Traits">The geometry and the render state.</param>
public readonly record struct WarmUpDraw(string Shader, Texture? Texture, WarmUpTraits Traits = WarmUpTraits.None);
