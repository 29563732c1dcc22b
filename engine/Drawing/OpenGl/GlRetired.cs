using System.Collections.Concurrent;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>The OpenGL objects that are waiting to be deleted. Any thread can add them, and the main thread deletes them.</summary>
internal sealed class GlRetired
{
    private readonly ConcurrentQueue<uint> _textures = new();
    private readonly ConcurrentQueue<uint> _buffers = new();
    private readonly ConcurrentQueue<uint> _arrays = new();
    private readonly ConcurrentQueue<uint> _framebuffers = new();
    private readonly ConcurrentQueue<uint> _renderbuffers = new();

    public void Texture(uint name) => _textures.Enqueue(name);

    public void Buffer(uint name) => _buffers.Enqueue(name);

    public void VertexArray(uint name) => _arrays.Enqueue(name);

    public void Framebuffer(uint name) => _framebuffers.Enqueue(name);

    public void Renderbuffer(uint name) => _renderbuffers.Enqueue(name);

    /// <summary>Deletes the objects, and returns whether a texture was among them, which invalidates cached bindings.</summary>
    public bool Free(GL gl)
    {
        var hasFreedTexture = false;
        while (_textures.TryDequeue(out var name))
        {
            gl.DeleteTexture(name);
            hasFreedTexture = true;
        }

        while (_buffers.TryDequeue(out var name))
            gl.DeleteBuffer(name);
        while (_arrays.TryDequeue(out var name))
            gl.DeleteVertexArray(name);
        while (_framebuffers.TryDequeue(out var name))
            gl.DeleteFramebuffer(name);
        while (_renderbuffers.TryDequeue(out var name))
            gl.DeleteRenderbuffer(name);
        return hasFreedTexture;
    }
}
