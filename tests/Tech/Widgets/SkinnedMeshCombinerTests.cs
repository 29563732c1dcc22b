/*
 * Checks that the skinned parts of a figure are merged into one mesh, and that the parts come back
 * when the combiner is disabled. Each test hangs parts below a shared body with AddPart, makes a
 * combiner for that body and then enables or disables it. The parts are single triangles with one
 * bone each, so the merged indices can be worked out by hand.
 */
using System.Linq;
using System.Numerics;
using Client.Batching;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;

namespace Tests.Widgets;

public sealed class SkinnedMeshCombinerTests : HostTestBase
{
    private readonly SceneObject _body;
    private readonly Material _cloth;
    private readonly Material _skin;

    public SkinnedMeshCombinerTests()
    {
        _body = new SceneObject("Kid");
        _cloth = new Material(Shader.Find("VaskelShader")!, "Cloth");
        _skin = new Material(Shader.Find("VaskelShader")!, "Skin");
    }

    [Fact]
    public void SkinnedMeshCombinerMergesThePartsOfAFigureAndRestoresThem()
    {
        var shirt = AddPart("Shirt", _cloth);
        var head = AddPart("Head", _skin);
        var hat = AddPart("Hat", _cloth);
        var glasses = AddPart("Glasses", _cloth);
        // A part that is hidden beforehand must stay out of the mesh and must still be hidden
        // after Disable.
        glasses.SceneObject.Active = false;
        var wand = AddPart("Wand", _cloth);
        // The wand shares its material with the shirt, so only the exclusion keeps it out.
        var combiner = CreateCombiner(wand);
        combiner.Enable();

        var mesh = combiner.FinalRenderer.SharedMesh!;
        // Materials stand in the order in which the parts first use them.
        Assert.Equal([_cloth, _skin], combiner.Materials);
        // Vertices follow the order of the parts: shirt 0 to 2, head 3 to 5, hat 6 to 8. Triangles
        // are grouped by material instead, so shirt and hat share the first list.
        Assert.Equal([[0, 1, 2, 6, 7, 8], [3, 4, 5]], mesh.Triangles);
        // Vertices 0, 3 and 6 are the first of each part. Each part names its own bone 0, which
        // has to be moved to its place in the merged list of bones.
        Assert.Equal([0, 1, 2], new[] { 0, 3, 6 }.Select(vertex => (int)mesh.BoneWeights[vertex].Bone0));
        Assert.Equal([shirt.Transform, head.Transform, hat.Transform], combiner.FinalRenderer.Bones);
        Assert.False(shirt.SceneObject.Active);
        Assert.False(hat.SceneObject.Active);
        Assert.True(wand.SceneObject.Active);

        combiner.Disable();
        Assert.False(combiner.FinalRenderer.Enabled);
        Assert.True(shirt.SceneObject.Active);
        Assert.True(hat.SceneObject.Active);
        Assert.False(glasses.SceneObject.Active);
    }

    [Fact]
    public void SkinnedMeshCombinerReplacesItsMeshAfterAPartHasGone()
    {
        AddPart("Shirt", _cloth);
        var hat = AddPart("Hat", _cloth);
        var combiner = CreateCombiner();
        combiner.Enable();
        var mesh = combiner.FinalRenderer.SharedMesh!;
        combiner.Disable();
        hat.SceneObject.Destroy();
        combiner.Enable();
        // Only the three vertices of the shirt are left.
        Assert.Equal(3, combiner.FinalRenderer.SharedMesh!.Positions.Length);
        // The combiner owns the mesh it makes, so the earlier one must be gone once it has been
        // replaced.
        Assert.False(mesh.Exists());
    }

    [Fact]
    public void SkinnedMeshCombinerRefusesToCombineTwice()
    {
        AddPart("Shirt", _cloth);
        var combiner = CreateCombiner();
        combiner.Enable();
        var mesh = combiner.FinalRenderer.SharedMesh;
        combiner.Enable();
        // The second call leaves the mesh alone and reports an error, which the test claims as
        // expected.
        Assert.Same(mesh, combiner.FinalRenderer.SharedMesh);
        ClaimErrors("already combined");
    }

    private SkinnedMeshCombiner CreateCombiner(params SkinnedMeshRenderer[] excluded) =>
        new(new Kid(new EmptyScope(), _body), _body, excludedRenderers: excluded);

    private SkinnedMeshRenderer AddPart(string name, Material material)
    {
        var sceneObject = new SceneObject(name);
        sceneObject.Transform.SetParent(_body.Transform);
        var part = sceneObject.Add<SkinnedMeshRenderer>();
        part.SharedMesh = new Mesh(name)
        {
            Positions = [Vector3.Zero, Vector3.UnitY, Vector3.UnitX],
            Normals = [-Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ],
            Uvs = new Vector2[3],
            BoneWeights = [new(0, 1), new(0, 1), new(0, 1)],
            BindPoses = [Matrix4x4.Identity],
            Triangles = [[0, 1, 2]],
        };
        // The part is its own bone, so the merged list of bones shows which part each entry came
        // from.
        part.Bones = [sceneObject.Transform];
        part.SharedMaterial = material;
        return part;
    }

    /// <summary>
    /// A bare figure, there only because the combiner needs one to be constructed.
    /// </summary>
    private sealed class Kid(Scope scope, SceneObject sceneObject) : Physical(sceneObject, scope, preserveSceneObject: true)
    {
        public override object? PrefabKey => null;
    }
}
