/*
 * Draws a QR code pixel by pixel into a new square texture, which the caller receives. The margin
 * is part of the module matrix: the smallest code has 21 modules plus 4 per side, so 29 * 5 = 145
 * pixels.
 */
using GameEngine;
using QRCoder;

namespace Client.TeacherPlatform.Utility;

/// <summary>Creates QR codes as textures, with the white margin that scanners need.</summary>
public static class QrPicture
{
    private const int PixelsPerModule = 5;

    public static Texture Of(string text, Color ink)
    {
        using var code = QRCodeGenerator.GenerateQrCode(text, QRCodeGenerator.ECCLevel.M);
        var side = code.ModuleMatrix.Count * PixelsPerModule;
        var picture = new Texture(side, side, "QR code");
        for (var y = 0; y < side; y++)
        {
            // Matrix rows run from the top but texture rows from the bottom, hence the flipped y.
            // Integer division repeats each module, so pixels 10 to 14 all read module 2.
            for (var x = 0; x < side; x++)
                picture.SetPixel(x, side - 1 - y, code.ModuleMatrix[y / PixelsPerModule][x / PixelsPerModule] ? ink : Color.White);
        }

        picture.Apply();
        return picture;
    }
}
