namespace Merovane.Engine;

/// <summary>A component that puts its object's children in their places, again whenever one comes, goes or changes its size.</summary>
public interface IArranging
{
    void Arrange();
}
