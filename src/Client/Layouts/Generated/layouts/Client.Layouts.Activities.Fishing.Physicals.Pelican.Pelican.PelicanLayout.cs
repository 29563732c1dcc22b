///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Fishing.Physicals.Pelican.Pelican.PelicanLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Fishing.Physicals.Pelican.Pelican;

/// <summary>
/// Binds a pelican that holds a sign: its animator, the position of its mouth, and the sign's
/// meshes, picture and text. The sign has separate meshes for a picture and for a word, matching
/// the two kinds of content.
/// </summary>
public class PelicanLayout
{
	public PelicanLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		MouthPositionTransform = root.Require("MouthPosition").Transform;
		// These meshes are under MESH_GROUP, while the picture and text hang from the sign joint
		// under RIG_GROUP. Switching the sign's content therefore involves objects in two
		// branches.
		SignPictureMesh = root.Require("Pelican/MESH_GROUP/sign_picture_mesh");
		SignWordMesh = root.Require("Pelican/MESH_GROUP/sign_word_mesh");
		// Attached below skin_sign_jnt, so the picture and the text belong to the joint that moves
		// the sign.
		Picture = root.Require("Pelican/RIG_GROUP/skin_joints_group/skin_sign_jnt/Picture");
		PictureMeshRenderer = root.Require("Pelican/RIG_GROUP/skin_joints_group/skin_sign_jnt/Picture").Get<global::GameEngine.MeshRenderer>()!;
		Text = root.Require("Pelican/RIG_GROUP/skin_joints_group/skin_sign_jnt/Text");
		Typeset = root.Require("Pelican/RIG_GROUP/skin_joints_group/skin_sign_jnt/Text").Get<global::GameEngine.WorldText>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.Transform MouthPositionTransform { get; private set; }
	
	public global::GameEngine.SceneObject SignPictureMesh { get; private set; }
	
	public global::GameEngine.SceneObject SignWordMesh { get; private set; }
	
	public global::GameEngine.SceneObject Picture { get; private set; }
	
	public global::GameEngine.MeshRenderer PictureMeshRenderer { get; private set; }
	
	public global::GameEngine.SceneObject Text { get; private set; }
	
	public global::GameEngine.WorldText Typeset { get; private set; }
}
